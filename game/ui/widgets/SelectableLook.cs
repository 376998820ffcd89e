/// How a control shows its state: a selected one grows and is lit from behind, a pressed one sinks, a refused one shakes.
public class SelectableLook : Behaviour
{
    const float GrowTime = 0.12f, ShakeTime = 0.3f, BreathTime = 1.6f;      // real seconds
    const float ShakeWidth = 5, ShakeCount = 3;

    /// The look for one `SelectableState`.
    public class Look
    {
        public Sprite background;
        // Overridden in content/menus/MenuWidgets.cs.
        public Color words = Color.White, icon = Color.White;
    }

    public Look[] looks = [];
    public CanvasRect body;                 // everything that moves; the control itself keeps its place
    public Image background, glow, icon;
    public Text words;
    public SceneObject pointer;             // shown beside the control while it is selected
    public float chosenSize = 1.06f;
    public float pressedDepth = 4;          // units

    Selectable control;
    float chosen;                           // 0 to 1: how far the control has grown
    float refusedAt = float.MinValue;

    public override void OnWake()
    {
        control = Get<Selectable>();
        control.Refused += () => refusedAt = Clock.UnscaledNow;
    }

    public override void OnEnabled() => chosen = 0;

    public override void OnLateFrame()
    {
        var state = control.State;
        bool isChosen = state == SelectableState.Selected || state == SelectableState.Pressed && control.IsUsable;
        chosen = Approach(chosen, isChosen ? 1 : 0, Clock.UnscaledDelta / GrowTime);
        Paint(looks[(int)state]);
        pointer.SetActive(isChosen);
        if (glow != null) glow.color.A = chosen * (0.9f + 0.1f * MathF.Sin(Clock.UnscaledNow * MathF.Tau / BreathTime));
        body.Transform.LocalScale = new(1 + (chosenSize - 1) * (isChosen ? Overshoot(chosen) : chosen));
        body.AnchoredPosition = new(ShakeOffset(), state == SelectableState.Pressed ? -pressedDepth : 0);
    }

    void Paint(Look look)
    {
        (background.sprite, background.color.A) = (look.background, look.background != null ? 1 : 0);
        if (words != null) words.color = look.words;
        if (icon != null) icon.color = look.icon;
    }

    float ShakeOffset() => (Clock.UnscaledNow - refusedAt) / ShakeTime is < 1 and var share ? ShakeWidth * MathF.Sin(share * ShakeCount * MathF.Tau) : 0;

    /// Rises from 0 to 1, and overshoots by a quarter on the way.
    static float Overshoot(float share) => 1 + (share - 1) * (share - 1) * (4 * (share - 1) + 3);
}
