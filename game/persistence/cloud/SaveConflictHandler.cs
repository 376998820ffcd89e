/// Asks which of two saves to continue, and shows what each one contains and which is newer.
public class SaveConflictHandler : Behaviour
{
    public const int NoChoice = -1, Local = 0, Cloud = 1;
    const float OlderAlpha = 0.7f;
    const float ReadingTime = 1, DisabledAlpha = 0.35f; // real seconds until the buttons work, so that players read before they answer; alpha of the buttons until then
    [I2Term] const string NewerTerm = "Save/Newer", OlderTerm = "Save/Older", NothingTerm = "Save/Nothing";

    public CanvasGroup canvasGroup;             // active only while it asks
    public LocalizedText question;
    public Button localButton, cloudButton;
    public Text localSaveText, cloudSaveText;
    public LocalizedText localAge, cloudAge;
    [I2Term] public string localSaveTextTerm = "", cloudSaveTextTerm = "";       // with placeholders for the date, levels done, all levels, pips and keys
    public int totalLevels = 81;

    [NotStored] public int choosenSave = NoChoice;

    public static string GetFailedRetrieveCloudText() => Languages.Translate("Mobile/FailGetCloudSave");

    public override void OnWake() => Show(false);

    /// `cloud` may be null: then the second answer means a new game.
    public void StartResolveConflict(SaveQuestion asked, SavedData local, SavedData cloud)
    {
        choosenSave = NoChoice;
        question.Term = asked.Term;
        LabelOf(localButton).Term = asked.FirstAnswer;
        LabelOf(cloudButton).Term = asked.SecondAnswer;
        (localSaveText.text, cloudSaveText.text) = (Describe(local, localSaveTextTerm), Describe(cloud, cloudSaveTextTerm));

        bool isCloudNewer = cloud is not null && TimeOf(cloud) > TimeOf(local);
        ShowAge(localAge, !isCloudNewer, cloud is not null);
        ShowAge(cloudAge, isCloudNewer, cloud is not null);
        Show(true);
        Selection.Reselect((isCloudNewer ? cloudButton : localButton).Object);
        Run(EnableInputSoon());
    }

    IEnumerator<Wait> EnableInputSoon()
    {
        SetInputEnabled(false);
        yield return Wait.RealSeconds(ReadingTime);
        SetInputEnabled(true);
    }

    void SetInputEnabled(bool isHeard)
    {
        foreach (var answer in new[] { localButton, cloudButton })
        {
            var group = answer.Object.GetOrAdd<CanvasGroup>();
            (group.takesInput, group.alpha) = (isHeard, isHeard ? 1 : DisabledAlpha);
        }
    }

    public void OnLocalSaveSelect() => Choose(Local);
    public void OnCloudSaveSelect() => Choose(Cloud);

    void Choose(int save)
    {
        choosenSave = save;
        Show(false);
    }

    void Show(bool isShown) => (canvasGroup.alpha, canvasGroup.Object.Active) = (isShown ? 1 : 0, isShown);

    static void ShowAge(LocalizedText age, bool isNewer, bool isShown)
    {
        (age.Term, age.Object.Active) = (isNewer ? NewerTerm : OlderTerm, isShown);
        age.Get<Text>().color.A = isNewer ? 1 : OlderAlpha;
    }

    static LocalizedText LabelOf(Button button) => button.Object.GetBelow<LocalizedText>(true);

    static DateTime TimeOf(SavedData save) => save.savedGameValues.GetCloudSaveTime();

    // Includes the time of day, to tell apart two saves of the same day.
    string Describe(SavedData save, string term) => save is null ? Languages.Translate(NothingTerm)
        : Languages.Format(term, TimeOf(save).ToString("yyyy-MM-dd HH:mm"), save.infoPerScene.Count(static level => level.levelIsDone), totalLevels,
            save.savedGameValues.GetAvalaibleCoinsCount(), save.savedGameValues.GetAvalaibleKeysCount());
}
