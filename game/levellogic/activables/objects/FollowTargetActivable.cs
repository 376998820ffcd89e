/// While it is activated, everything in `references` chases one member of `targets`.
public class FollowTargetActivable : ReferenceActivable
{
    [Needed] public Reference targets;              // one member of this group is chased by everything in `references`
    public bool followLastReferenced = true;        // chases the last member; if off, the first
    public Vector3 offset;
    public float speed;                             // units a second

    public override Type[] CompatibleTypes => ObjectOrComponent<Transform>();

    public override void OnEnabled()
    {
        ActsOnComponent<Transform>(ActivateTransform);
        base.OnEnabled();
    }

    public void ActivateTransform(bool activate, Transform follower)
    {
        if (!activate) StopRoutines();
        else if (FindFollowed().Is(out var followed)) Run(StartFollowing(follower, followed));
    }

    Transform FindFollowed()
    {
        if (targets == null || targets.References is not { Count: > 0 } all) return null;
        var chosen = all[followLastReferenced ? all.Count - 1 : 0];
        return chosen is SceneObject thing && thing != null ? thing.Transform : chosen as Transform;
    }

    IEnumerator<Wait> StartFollowing(Transform follower, Transform followed)
    {
        while (follower != null && followed != null)
        {
            follower.Position = Approach(follower.Position, followed.Position + offset, speed * Clock.Delta);
            yield return Wait.NextFrame;
        }
    }
}
