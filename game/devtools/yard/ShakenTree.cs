/// When a hero grabs it, all heroes are called to shake it. If they are quick enough, its fruit comes down.
public class ShakenTree : Behaviour
{
    public InputNeeded prompt;
    public SceneObject[] fruit = [];                            // in the crown, switched off at first

    Vector3[] twigs;

    public override void OnStart()
    {
        twigs = Array.ConvertAll(fruit, each => each.Transform.Position);
        prompt.toRunOnPress += _ => EventManager.SendMessage(new InputNeededFromEveryOne_Parameters
        {
            actionNeeded = prompt.actionNeeded,
            numberOfInputsNeeded = 6,
            maxTimeToReact = prompt.cooldown,
            neededInputGraphicPosition = prompt.inputGraphPosition.Transform,
            toRunIfSuccess = DropFruit,
        }, CustomMessage.InputFromEveryOneNeeded);
    }

    void DropFruit()
    {
        Audio.Fire("Tree_Shake", Object);
        for (int i = 0; i < fruit.Length; i++) (fruit[i].Transform.Position, fruit[i].Active) = (twigs[i], true);
    }
}
