using static SkipDialogsButton;

/// The game stands still, and each hero gives advice: try again, skip the level, or toss a coin.
/// Against a boss, one hero offers to weaken him instead of tossing a coin.
public class SkipDialogsUI : Behaviour
{
    const float NoInputTime = 0.6f;                 // real seconds in which no choice counts
    const string BossLevelNamePart = "Boss", LastBossLevel = "MFBoss";

    static readonly int[] actions = [ActionId.MenuValidate, ActionId.Attack, ActionId.Heavy_Attack, ActionId.MenuCancel];       // for each hero, the button that accepts his offer, such as a new try

    public SceneObject buttonsFolder;
    public SkipDialogsButton[] characterButtons = [];
    public SceneObject confirmationWindowPrefab;

    bool isBossLevel, isLastBoss, menuDisable;

    public bool IsBossLevel => isBossLevel;
    public bool MenuDisable => menuDisable;
    public bool ConfirmationShow { get; set; }

    public override void OnEnabled() => Init();

    public void Init()
    {
        menuDisable = true;
        PauseManager.PauseGame();
        ShowButton();
        if (PlayerUI.Current.Is(out var hud)) hud.HideSkipOffers();        // they react to the same buttons
        (isBossLevel, isLastBoss) = (AdventureBehavior.LevelName.Contains(BossLevelNamePart), AdventureBehavior.LevelName == LastBossLevel);
        AssignBehaviours();
        foreach (var (hero, button) in characterButtons.Index())
        {
            (button.CharacterIndex, button.SkipDialogRef) = (hero, this);
            button.InitButton(Languages.IsChinese, PlayerNetSpawner.AreHeroesInChildForm);
        }
        TavikUtility.RunAfterWithCoroutine(this, () => menuDisable = false, NoInputTime, unscaled: true);
    }

    void AssignBehaviours()
    {
        bool canHelp = isBossLevel && !GlobalGameplayManager.singleton.adventureBehavior.BossHelpEnable;
        characterButtons[1].behaviour = canHelp ? DialogBehaviour.Help : DialogBehaviour.Random;
        characterButtons[2].behaviour = isLastBoss ? DialogBehaviour.Continue : DialogBehaviour.Skip;
        characterButtons[3].behaviour = characterButtons[TossCoin() ? 2 : 0].behaviour;
    }

    public static bool TossCoin() => Dice.Shared.Int(0, 2) == 0;

    public override void OnFrame()
    {
        if (ConfirmationShow) return;
        foreach (var player in Input.Players)
            for (int hero = 0; hero < actions.Length; hero++)
                if (player.Pressed(actions[hero])) characterButtons[hero].PressButton();
    }

    public static int ActionOf(int hero) => actions[hero];

    public void ShowButton() => buttonsFolder.Active = true;
    public void HideButton() => buttonsFolder.Active = false;
    public void CloseMenu() => Object.Active = false;

    /// Closes the dialog and resumes the game unchanged. The back key does this too.
    public void Leave()
    {
        ConfirmationShow = false;
        CloseMenu();
        PauseManager.ResumeGame(true);
    }
}
