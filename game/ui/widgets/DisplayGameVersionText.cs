/// Shows the game's version.
public class DisplayGameVersionText : Behaviour
{
    public override void OnStart()
    {
        if (Get<Text>().Is(out var text)) text.text = GlobalGameParam.singleton.curVersion;
    }
}
