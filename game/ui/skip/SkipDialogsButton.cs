/// A hero in the skip dialog: the hero's advice, and what happens when players take it.
public class SkipDialogsButton : Behaviour
{
    const int ShadeOpacity = 230;

    public enum DialogBehaviour { Continue = 0, Skip = 1, Random = 2, Help = 3 }

    public DialogBehaviour behaviour;
    public LocalizedText text;
    public Image characterPortrait;
    public Sprite[] portraitSprite = [];            // the hero as a grown-up; as a child

    [NotStored] public SkipDialogsUI SkipDialogRef;
    [NotStored] public InGameConfirmWindow confirmWndComp;

    public int CharacterIndex { get; set; }

    static SkipDialogsDatas Words => GlobalParam.SkipDialogsDatas;

    public void InitButton(bool inChinese, bool cartoon)
    {
        text.Get<Text>().text = "";
        text.Term = Words.GetSkipDialogForCharacter(CharacterIndex, behaviour, SkipDialogRef.IsBossLevel, inChinese);
        characterPortrait.sprite = portraitSprite[cartoon ? 1 : 0];
    }

    public void PressButton()
    {
        if (SkipDialogRef.ConfirmationShow || SkipDialogRef.MenuDisable) return;
        if (behaviour == DialogBehaviour.Help) Ask(Words.easierConfirmationTitle, Words.easierConfirmationDescription, Help);
        else if (behaviour == DialogBehaviour.Skip || behaviour == DialogBehaviour.Random && SkipDialogsUI.TossCoin()) Ask(Words.skipConfirmationTitle, Words.skipConfirmationDescription, Skip);
        else Ask(Words.continueConfirmationTitle, Words.continueConfirmationDescription, SkipDialogRef.Leave);
    }

    void Ask(string title, string description, Action confirmed)
    {
        confirmWndComp = InGameConfirmWindow.InstantiateConfirmWindow(SkipDialogRef.confirmationWindowPrefab, SkipDialogRef.Transform);
        if (confirmWndComp == null) return;
        confirmWndComp.IgnoresHastyPresses = true;
        confirmWndComp.ConfirmAction += confirmed;
        confirmWndComp.CancelAction += ChooseAgain;
        confirmWndComp.Init(title, description, null, null, ShadeOpacity, true);
        SkipDialogRef.ConfirmationShow = true;
        SkipDialogRef.HideButton();
    }

    void Skip()
    {
        SkipDialogRef.Leave();
        ShowSkipLevelWindow.ConfirmSkipLevel();
    }

    void Help()
    {
        GlobalGameplayManager.singleton.adventureBehavior.ActiveBossHelp();
        SkipDialogRef.Leave();
    }

    void ChooseAgain()
    {
        SkipDialogRef.ShowButton();
        SkipDialogRef.ConfirmationShow = false;
    }
}
