/// Shows the value of a script's variable.
public class VariableSign : Behaviour
{
    [Needed] public ScriptMachine script;
    [Needed] public string variable = "";

    public override void OnStart() => Run(Show(Get<Text>()));

    IEnumerator<Wait> Show(Text words)
    {
        for (; ; words.text = script.Get(variable) is bool isTrue ? isTrue ? "yes" : "no" : $"{script.Get(variable)}") yield return Wait.Seconds(0.1f);
    }
}
