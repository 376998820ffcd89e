/// The hero rides on a cloud.
// later: how.
public class PlayerState_FlyMode : PlayerState
{
    public SceneObject objectFollowingPlayerInstance { get; set; }      // the cloud, also while it waits for him

    public void TryRevertRigidBodyValues() { }
    public void LeaveCloudAt(Vector2 place) { }
}
