/// A platform that moves whoever stands on it.
public interface IRegisterControllers
{
    void AddController(Custom2DController controller);
    void RemoveController(Custom2DController controller);
    void AddRigidbody(RigidBody body);
    void RemoveRigidbody(RigidBody body);
    bool Contains(Custom2DController controller);
    void AddForceToAll(Vector2 force);
}
