// Notes what is wrong with the stick and the buttons, and where.
public sealed partial class Fingers
{
    const int CheckInterval = 6;                // frames from one look at the signs to the next
    const int Patience = 8;                     // looks after which a sign without a button is a fault; before that, the sign may only be fading out

    readonly Dictionary<(string Level, string What), Vector2> faults = new(), missed = new();       // with the places where they were first noticed
    readonly Dictionary<Sprite, int> unansweredLooks = new();   // for how many looks a sign has shown a picture that is on no button
    int frame;

    public IEnumerable<string> Faults => faults.Select(Describe);

    /// The buttons that the player looked for in vain in a level. Bots press some of them on a whim, so this matters only where they got stuck.
    public IEnumerable<string> MissedIn(string level) => missed.Where(each => each.Key.Level == level).Select(Describe);

    static string Describe(KeyValuePair<(string Level, string What), Vector2> note) => $"{note.Key.Level} at {note.Value:0}: {note.Key.What}";

    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers.Find(static hero => hero != null && hero.playerIdInputs == 0);

    void AddFault(string what) => Add(faults, what);
    void AddMissed(Buttons button) => Add(missed, $"there is no button for {button}");

    static void Add(Dictionary<(string, string), Vector2> notes, string what) => notes.TryAdd((Scenes.Active.Name, what), Hero.Is(out var hero) ? Bot.PlaceOf(hero) : default);

    // Heroes can't mount a beast or pull a lever in mid-air, off screen or in the middle of a blow.
    static bool CanUseThings(Custom2DController hero) => hero.IsGrounded && PlayerCamera.IsInCamera(hero.GetPosition()) && !hero.stateMachine.IsStateActive(StateNames.Attack);

    // Signs in the level show which buttons can be used there.
    void CheckSigns()
    {
        if (frame++ % CheckInterval != 0) return;
        if (!Hero.Is(out var hero) || !CanUseThings(hero))
        {
            unansweredLooks.Clear();
            return;
        }
        var signs = Scenes.FindAll<SpriteRenderer>().Where(static sign => sign.Enabled && sign.color.A > 0).Select(static sign => sign.sprite).ToHashSet();
        var buttons = Controls.GetAllBelow<Image>().Concat(PlayerUI.Current.mobileControlButton.GetAllBelow<Image>()).Where(static part => part.IsOnAndActive).Select(static part => part.sprite).ToHashSet();
        foreach (var picture in InputVisual.singleton.glyphMobile.Select(static glyph => glyph.buttonGlyph).Where(static picture => picture != null))
        {
            int looks = unansweredLooks[picture] = signs.Contains(picture) && !buttons.Contains(picture) ? unansweredLooks.GetValueOrDefault(picture) + 1 : 0;
            if (looks == Patience) AddFault($"a sign shows \"{picture.Name}\", but no button does");
        }
    }

    void CheckNothingCovers(Component control)
    {
        var at = OnScreen(control);
        if (!new Rect(default, Screen.Size).Contains(at)) AddFault($"the button \"{control.Name}\" is off the screen");
        foreach (var other in Controls.GetAllBelow<TouchControl>())
            if (other != control && other.Box.Area.Contains(other.Box.PointFromScreen(at))) AddFault($"the button \"{control.Name}\" lies under \"{other.Name}\"");
        if (Canvases.ObjectAt(at).Is(out var top) && !top.Transform.IsWithin(control.Transform)) AddFault($"the button \"{control.Name}\" lies under \"{top.Name}\"");
    }
}
