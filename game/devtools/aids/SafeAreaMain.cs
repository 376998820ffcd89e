namespace SafeArea;

/// Chooses which safe areas are shown.
public class SafeAreaMain : Behaviour
{
    public bool ShowInSceneView, ShowInGameView, ShowAreaName = true;
    public Platforms m_Platform;
    public string ButtonName0 = "Fire1", ButtonName1 = "Fire2", ButtonName2 = "Fire3", ButtonName3 = "Jump";
    public bool m_Button0State, m_Button1State, m_Button2State, m_Button3State;
    public SafeAreaDefinition[] m_SafeAreas =
    [
        new(new(0.05f, 0.05f, 0.9f, 0.9f), new(0.035f, 0.035f, 0.93f, 0.93f), default, true),
        new(new(100, 40, 1720, 1000), new(64, 32, 1792, 1016), new(1920, 1080), false),
    ];

    public SafeAreaDefinition CurrentSafeArea => m_SafeAreas[(int)m_Platform];

    public bool HaveDebugButtonCombo() => m_Button0State && m_Button1State && m_Button2State && m_Button3State;

    public void ToggleInGameView() => ShowInGameView = !ShowInGameView;

    public override void OnStart() => ApplySettings();
    public override void OnFrame() => ApplySettings();

    void ApplySettings()
    {
        if (GetBelow<SafeAreaGame>().Is(out var shown)) (shown.Visible, shown.CurrentSafeArea, shown.ShowAreaName) = (ShowInGameView, CurrentSafeArea, ShowAreaName);
    }
}
