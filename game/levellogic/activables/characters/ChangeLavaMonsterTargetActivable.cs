/// Tells embers what to follow: something in the level, the heroes as their foes, or the heroes as their friends.
public class ChangeLavaMonsterTargetActivable : ReferenceActivable
{
    public enum TargetType { Bone = 0, FollowPlayers = 1, Transform = 2, FollowPlayersAsAlly = 3 }

    public TargetType targetType;
    public EngineObject newTarget;                              // an object, its transform, or a reference to one
    public string boneName = "";                                // a bone of that object

    public bool hasTarget => targetType is TargetType.Bone or TargetType.Transform;

    public override Type[] CompatibleTypes => ObjectOrComponent<LavaMonsterBehavior>();

    public override void OnEnabled()
    {
        ActsOnComponent<LavaMonsterBehavior>(SetNewTarget);
        base.OnEnabled();
    }

    public void SetNewTarget(bool activated, LavaMonsterBehavior ember)
    {
        if (targetType is TargetType.FollowPlayers or TargetType.FollowPlayersAsAlly) ember.GoForHeroes(asFriend: targetType == TargetType.FollowPlayersAsAlly);
        else if (targetType == TargetType.Transform) ember.GoFor(GetTransformFromObjectParameter(newTarget));
        else if (GetTransformFromObjectParameter(newTarget).Is(out var holder) && holder.FindChildRecursive(boneName).Is(out var bone)) ember.GoFor(bone);
        else ember.targetPlayer = false;
    }

    /// Returns null unless `param` is an object, a transform, or a reference whose first member is an object.
    public static Transform GetTransformFromObjectParameter(EngineObject param) => param switch
    {
        SceneObject place when place != null => place.Transform,
        Transform place when place != null => place,
        Reference many when many != null && many.References is [SceneObject first, ..] && first != null => first.Transform,
        _ => null,
    };
}
