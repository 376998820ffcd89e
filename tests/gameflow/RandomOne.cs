using static Hands;
public class RandomOne : FlowTest
{
    readonly Pad pad = new("pad");
    public static TheoryData<string, int> All { get { var d = new TheoryData<string, int>(); foreach (var w in new[] { "pad", "keys", "mouse", "finger" }) for (int s = 1; s <= 3; s++) d.Add(w, s); return d; } }

    [Theory, MemberData(nameof(All))]
    public void Goes(string way, int seed)
    {
        var dice = new Dice(seed);
        BootToFirstPress();
        if (way == "pad") Input.Plug(pad);
        string log = "", last = "";
        int stage = 0;
        double time = 0;
        PadElement[] buttons = [PadElement.South, PadElement.South, PadElement.East, PadElement.West, PadElement.North, PadElement.DpadUp, PadElement.DpadDown, PadElement.DpadLeft, PadElement.DpadRight, PadElement.DpadRight, PadElement.Start, PadElement.Back, PadElement.LeftShoulder, PadElement.RightShoulder];
        KeyCode[] keys = [KeyCode.Enter, KeyCode.Space, KeyCode.Backspace, KeyCode.Escape, KeyCode.P, KeyCode.A, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.E, KeyCode.Q, KeyCode.J, KeyCode.K, KeyCode.Up, KeyCode.Down];
        for (int i = 0; i < 9000 && stage < 3; i++)
        {
            if (way == "pad") { var b = buttons[dice.Whole(0, buttons.Length)]; pad.Press(b); GameLoop.RunFor(0.1); pad.Release(b); GameLoop.RunFor(0.1); }
            else if (way == "keys") { var b = keys[dice.Whole(0, keys.Length)]; Input.Keyboard.Press(b); GameLoop.RunFor(0.1); Input.Keyboard.Release(b); GameLoop.RunFor(0.1); }
            else
            {
                var usable = Array.FindAll(Scenes.FindAll<Button>(), each => each.IsUsable);
                var place = usable.Length > 0 && dice.Chance(0.7f) ? On(usable[dice.Whole(0, usable.Length)]) : new Vector2(dice.Float(0, Screen.Width), dice.Float(0, Screen.Height));
                Stroke(way == "finger", place); GameLoop.RunFor(0.15);
            }
            time += 0.2;
            string scene = Scenes.Active.Name;
            if (scene != last) { log += $" {time:0}:{scene}"; last = scene; }
            if (stage == 0 && IsAt("Orchard")) stage = 1;
            if (stage == 1 && IsAt(Title)) stage = 2;
            if (App.IsQuitting) { if (stage == 2) stage = 3; App.IsQuitting = false; }
        }
        File.AppendAllText("/tmp/sofa/random.txt", $"{way} {seed}: stage {stage} after {time:0} s:{log}\n");
        Errors.Clear();
    }
}
