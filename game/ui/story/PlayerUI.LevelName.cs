// The cards that show the name of a level or a boss.
public partial class PlayerUI
{
    const float NameCardTime = 5, NameCardFadeTime = 1;     // seconds
    const string NoTerm = "None";

    public SceneObject levelNamePrefab, bossNamePrefab;     // templates; their first child fades in by itself

    /// The newest card, while it shows.
    public SceneObject panelNameInstance { get; set; }
    public CanvasGroup panelNameCanvasGroup { get; set; }

    /// Whether the card has a second line below the name.
    public bool NameCardHasSecondLine { get; private set; }

    /// Returns the level's name in the player's language; with `subLevelFormat`, a part of a level also gets its number.
    public static string GetFormatedLevelName(LevelDescriptor levelDescriptor, bool subLevelFormat)
    {
        string name = Languages.Translate(levelDescriptor.inGameLevelName);
        if (!subLevelFormat || !levelDescriptor.levelName.Contains('-')) return name;
        string part = Languages.Translate("Mobile/SublevelMenuPart"), number = levelDescriptor.levelName[^1..];
        return $"{name} - {(Languages.IsChinese ? part.Insert(1, number) : $"{part} {number}")}";
    }

    public void DisplayLevelName(bool forceDisplay)
    {
        if (!GlobalGameplayManager.singleton.Is(out var manager) || manager.adventureBehavior == null) LogNoLevelName("AdventureBehavior null");
        else if (!manager.adventureBehavior.CurrentLevelDescriptor.Is(out var level)) LogNoLevelName("Level descriptor null");
        else if (!level.displayLevelNameOnLaunch && !forceDisplay) return;
        else if (GetFormatedLevelName(level, true) is { Length: > 0 } name) SetLevelName(name);
        else LogNoLevelName("Something null ??");
    }

    static void LogNoLevelName(string why)
    {
        TavikDebug.LogUIError("Can't find levelname to set!");
        TavikDebug.LogUIError(why);
    }

    /// Takes a name that is already translated.
    public void SetLevelName(string localizedNameId) => ShowCard(levelNamePrefab, localizedNameId);

    /// Takes the keys of two translated texts. The card stays as long as any other, whatever `remainTime` says.
    public void SetBossName(string localizedNameId, string localizedDescId, float remainTime)
    {
        if (!ShowCard(bossNamePrefab, "").Is(out var card) || card.GetAllBelow<LocalizedText>(true) is not [var name, var description, ..]) return;
        (name.Term, description.Term) = (TermOrNothing(localizedNameId), TermOrNothing(localizedDescId));
        NameCardHasSecondLine = description.Term.Length > 0;

        static string TermOrNothing(string id) => id is null or NoTerm ? "" : id;
    }

    SceneObject ShowCard(SceneObject template, string words)
    {
        if (!PrefabPool.Instantiate(template).Is(out var card)) return null;
        foreach (var text in card.GetAllBelow<Text>(true)) text.text = words;
        card.Transform.Child(0).Get<CanvasGroup>().alpha = 0;
        (panelNameInstance, panelNameCanvasGroup, NameCardHasSecondLine) = (card, card.Get<CanvasGroup>(), false);
        panelNameCanvasGroup.alpha = 1;                     // cards are reused, and a pause may have hidden this one
        TavikUtility.RunAfterWithCoroutine(panelNameCanvasGroup, () => ReleaseCard(card), NameCardTime);
        return card;
    }

    public void ReleasePanelName() => ReleaseCard(panelNameInstance);

    void ReleaseCard(SceneObject card)
    {
        if (card == panelNameInstance) (panelNameInstance, panelNameCanvasGroup) = (null, null);
        PrefabPool.Release(card);
    }

    /// Fades a card in, waits, and fades it out: for cards that don't fade by themselves.
    public IEnumerator<Wait> ShowThenHideName(CanvasGroup group, float overrideRemainTime)
    {
        yield return Wait.For(TavikAnimation.FadeAlpha(group, 0, 1, NameCardFadeTime));
        if (group != null) yield return Wait.Seconds(overrideRemainTime);
        yield return Wait.For(TavikAnimation.FadeAlpha(group, 1, 0, NameCardFadeTime));
        if (group != null) ReleaseCard(group.Transform.Root.Object);
    }
}
