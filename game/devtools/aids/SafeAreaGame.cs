namespace SafeArea;

/// Draws the safe areas over the game.
public class SafeAreaGame : Behaviour
{
    public Color m_Color = Color.White.WithAlpha(0.75f);
    public CanvasRect actionBox, titleBox;                      // each with a text in it

    public Rect m_ActionSafeArea { get; private set; }
    public Rect m_TitleSafeArea { get; private set; }
    public bool Visible { private get; set; }
    public bool ShowAreaName { private get; set; } = true;
    public SafeAreaDefinition CurrentSafeArea { get; set; }

    public override void OnLateFrame()
    {
        new[] { actionBox.Object, titleBox.Object }.SetActive(Visible);
        if (!Visible || CurrentSafeArea is null) return;
        m_ActionSafeArea = ToScreen(CurrentSafeArea.SafeActionArea);
        m_TitleSafeArea = ToScreen(CurrentSafeArea.SafeTitleArea);
        PlaceBox(actionBox, m_ActionSafeArea, "Action Safe Area");
        PlaceBox(titleBox, m_TitleSafeArea, "Title Safe Area");
    }

    Rect ToScreen(Rect area) => CurrentSafeArea.Percentile ? new(area.X * Screen.Width, area.Y * Screen.Height, area.Width * Screen.Width, area.Height * Screen.Height) : area;

    void PlaceBox(CanvasRect box, Rect area, string name)
    {
        var above = box.ParentRect;
        Vector2 min = above.PointFromScreen(new(area.Left, Screen.Height - area.Top)), max = above.PointFromScreen(new(area.Right, Screen.Height - area.Bottom));
        (box.Size, box.LocalPosition) = (max - min, (min + max) / 2);
        box.Get<Image>().color = m_Color.WithAlpha(m_Color.A / 4);
        if (box.GetBelow<Text>(true).Is(out var label)) (label.text, label.color) = (ShowAreaName ? name : "", m_Color);
    }
}
