/// Writes over an enemy how many others it sees.
public class HeadCount : Behaviour
{
    public EnemyVisibility eyes;

    int shown = -1;

    public override void OnLateFrame()
    {
        Transform.LocalScale = new(Sign(Transform.Parent.LocalScale.X), 1, 1);      // letters don't turn round with it
        if (shown != eyes.VisibleObjects.Count) Get<Text>().text = $"I see {shown = eyes.VisibleObjects.Count}";
    }
}
