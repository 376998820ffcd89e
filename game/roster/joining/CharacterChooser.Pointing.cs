// Mouse and fingers have no selector of their own: they choose for the player at the keyboard, or else for the first player.
public partial class CharacterChooser
{
    static HardwareControllerAndInfo PointingSlot =>
        PlayerNetSpawner.ActiveHardwareController.Find(static slot => slot.Player.HasKeyboard) ?? PlayerNetSpawner.ActiveHardwareController.FirstOrDefault();

    // Clicks on a hero, and on the menu buttons along the lower edge.

    public void OnHeroClicked(int hero)
    {
        if (!MayClick(out int id)) return;
        if (playerCharacterChosen[id]) CancelChoice(id);
        if (selectedCharacterPerPlayer[id] != hero) MoveTo(id, hero);
        ConfirmHero(id);
    }

    public void OnNextHeroClicked()
    {
        if (MayClick(out int id) && !playerCharacterChosen[id]) MoveTo(id, (selectedCharacterPerPlayer[id] + 1) % characterCount);
    }

    public void OnConfirmClicked()
    {
        if (MayClick(out int id) && !playerCharacterChosen[id]) ConfirmHero(id);
    }

    public void OnBackClicked()
    {
        if (!MayClick(out int id)) return;
        if (playerCharacterChosen[id]) CancelChoice(id);
        else GoBack(id);
    }

    public void OnZoomClicked()
    {
        if (MayClick(out _) && IsAlone) ToggleZoom();
    }

    bool MayClick(out int id)
    {
        id = PointingSlot?.index ?? -1;
        return ListensToPlayers && id >= 0 && instantiatedSelectorAnimators[id] != null;
    }
}
