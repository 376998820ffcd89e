/// Shows a hint, or all of them one after the other.
public class DisplayHintDebugButton : Behaviour
{
    const float PauseBetweenHints = 0.2f;                       // seconds between two hints

    public bool displayAllHints;
    public float duration = 1;
    [HintName] public string hintId = "";

    public void DisplayHint()
    {
        if (displayAllHints) Run(ShowAll());
        else PlayerUI.Current.ApplyHint(hintId, duration, null);
    }

    IEnumerator<Wait> ShowAll()
    {
        foreach (string hint in GlobalParam.HintList.HintDictionary.Keys)
        {
            PlayerUI.Current.ApplyHint(hint, duration, null);
            yield return Wait.Seconds(duration + PauseBetweenHints);
        }
    }
}
