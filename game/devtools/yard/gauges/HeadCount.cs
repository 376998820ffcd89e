/// Shows above an enemy how many others it sees.
public class HeadCount : Behaviour
{
    public EnemyVisibility eyes;

    int shown = -1;

    public override void OnLateFrame()
    {
        Transform.LocalScale = new(Sign(Transform.Parent.LocalScale.X), 1, 1);      // keeps the letters readable when the enemy turns round
        if (shown != eyes.VisibleObjects.Count) Get<Text>().text = $"I see {shown = eyes.VisibleObjects.Count}";
    }
}
