/// Takes objects out of the level, at its activation and its deactivation alike. Those of a pool go back to it.
public class DestroyActivable : ReferenceActivable
{
    public override Type[] CompatibleTypes => ObjectsOr<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOn<SceneObject>(DoDestroy);
        ActsOn<Custom2DController>((activated, character) => DoDestroy(activated, character.Object));
        base.OnEnabled();
    }

    static void DoDestroy(bool activated, SceneObject target) => PrefabPool.Release(target);
}
