/// Detaches from its parent after a moment and follows only its position from then on, not its rotation or size. It is destroyed with the parent.
public class FollowPositionOfParent : Behaviour
{
    public float timeBeforeDetach = 1;      // seconds
    public Vector3 offset;
    public bool init;
    public Transform parent;                // if not set, the parent of this object

    public override void OnStart()
    {
        init = false;
        if (parent == null) parent = Transform.Parent;
        if (parent != null) TavikUtility.RunAfter(Init, timeBeforeDetach);
    }

    public void Init()
    {
        if (this == null) return;           // gone with its parent in the meantime
        init = true;
        offset = Transform.LocalPosition;
        Transform.SetParent(null);
    }

    public override void OnLateFrame()
    {
        if (!init) return;
        if (parent != null) Transform.Position = parent.Position + offset;
        else TavikGameObject.Destroy(Object);
    }
}
