/// Asks which save to keep when this machine and the cloud have different ones.
public class SaveConflictHandler : Behaviour
{
    public const int NoChoice = -1, Local = 0, Cloud = 1;

    public CanvasGroup canvasGroup;             // active only while it asks
    public Text localSaveText, cloudSaveText;
    public string localSaveTextTerm = "", cloudSaveTextTerm = "";       // with places for the date, the levels done and all levels
    public int totalLevels = 81;

    [Runtime] public int choosenSave = NoChoice;

    public static string GetFailedRetrieveCloudText() => Languages.Translate("Mobile/FailGetCloudSave");

    public override void OnWake() => Show(false);

    public void StartResolveConflict(SavedData local, SavedData cloud)
    {
        (localSaveText.text, cloudSaveText.text) = (Described(local, localSaveTextTerm), Described(cloud, cloudSaveTextTerm));
        Show(true);
        Selection.SelectAnew(canvasGroup.Object.GetBelow<Button>().Object);
    }

    public void OnLocalSaveSelect() => Choose(Local);
    public void OnCloudSaveSelect() => Choose(Cloud);

    void Choose(int save)
    {
        choosenSave = save;
        Show(false);
    }

    void Show(bool isShown) => (canvasGroup.alpha, canvasGroup.Object.Active) = (isShown ? 1 : 0, isShown);

    // With the time of day: two saves of one day must be told apart.
    string Described(SavedData save, string term) =>
        Languages.Format(term, save.savedGameValues.GetCloudSaveTime().ToString("yyyy-MM-dd HH:mm"), save.infoPerScene.Count(static level => level.levelIsDone), totalLevels);
}
