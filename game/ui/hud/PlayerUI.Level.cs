// What the HUD tells of the level, and what it asks at its end.
// later: all of it.
public partial class PlayerUI
{
    /// Texts in the level that show the time too.
    public List<Text> additionnalPvpTimerHolder { get; set; } = new();

    public void ShowUI(object param) { }
    public void HideUI(object param) { }
}
