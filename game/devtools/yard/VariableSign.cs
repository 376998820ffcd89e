/// Shows what a variable of a script holds.
public class VariableSign : Behaviour
{
    [Needed] public ScriptMachine script;
    [Needed] public string variable = "";

    Text words;

    public override void OnWake() => words = Get<Text>();

    public override void OnFrame()
    {
        string now = script.Get(variable) switch { true => "!", false => "...", var value => $"{value}" };
        if (words.text != now) words.text = now;
    }
}
