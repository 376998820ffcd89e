/// Shows characters and their animations. Each of the first clips has a key; until one is pressed, all clips play in turn.
/// Each child object is a group of characters; up and down switch between the groups.
public class AnimationGallery : Behaviour
{
    const float PauseBetweenPasses = 0.5f;         // seconds between two passes of a clip that doesn't loop
    const float ClipDuration = 3;                  // seconds for each clip while nobody chooses

    static readonly KeyCode[] keys =
    [
        KeyCode.Digit1, KeyCode.Digit2, KeyCode.Digit3, KeyCode.Digit4, KeyCode.Digit5, KeyCode.Digit6, KeyCode.Digit7,
        KeyCode.Digit8, KeyCode.Digit9, KeyCode.Digit0, KeyCode.Q, KeyCode.W, KeyCode.E, KeyCode.R, KeyCode.T,
        KeyCode.Y, KeyCode.U, KeyCode.I, KeyCode.O, KeyCode.P, KeyCode.A, KeyCode.S, KeyCode.D, KeyCode.F, KeyCode.G, KeyCode.H, KeyCode.J, KeyCode.K, KeyCode.L,
        KeyCode.Z, KeyCode.X, KeyCode.C, KeyCode.V, KeyCode.B, KeyCode.N, KeyCode.M,
    ];

    public string[] clips = [];
    public Text label;

    readonly List<GalleryFigure> figures = new();
    int clipIndex, groupIndex;
    float clipTime;
    bool chosen;

    public override void OnStart()
    {
        GetAllBelow(figures);
        Show(0);
    }

    public override void OnFrame()
    {
        for (int i = 0; i < Math.Min(clips.Length, keys.Length); i++)
            if (Input.Keyboard.Pressed(keys[i])) Choose(i);
        if (Input.Keyboard.Pressed(KeyCode.Right)) Choose((clipIndex + 1) % clips.Length);
        if (Input.Keyboard.Pressed(KeyCode.Left)) Choose((clipIndex + clips.Length - 1) % clips.Length);
        if (Input.Keyboard.Pressed(KeyCode.Down)) SwitchGroup(1);
        if (Input.Keyboard.Pressed(KeyCode.Up)) SwitchGroup(Transform.ChildCount - 1);

        clipTime += Clock.Delta;
        if (!chosen && clipTime > ClipDuration) Show((clipIndex + 1) % clips.Length);
        foreach (var figure in figures) figure.RepeatClip(PauseBetweenPasses);
    }

    void SwitchGroup(int by)
    {
        groupIndex = (groupIndex + by) % Transform.ChildCount;
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).Object.Active = i == groupIndex;
        figures.Clear();
        GetAllBelow(figures);
        Show(clipIndex);
    }

    void Choose(int clip)
    {
        chosen = true;
        Show(clip);
    }

    void Show(int clip)
    {
        (clipIndex, clipTime) = (clip, 0);
        foreach (var figure in figures) figure.Play(clips[clip]);
        if (label != null) label.text = clip < keys.Length ? $"{Input.Keyboard.ElementName((int)keys[clip])}  {clips[clip]}" : clips[clip];
    }
}
