/// Anything that a wind can blow about.
public interface IWindPushable
{
    /// Pushes it. With `massIndependent`, heavy things move as fast as light ones.
    void ReceiveForceFromWind(Vector2 force, bool massIndependent);
    void AddWind(Wind wind, Transform origin, bool disable);
    void RemoveWind(Wind wind);
    bool GetIsGrounded();
    Vector3 GetPosition();
    Quaternion GetRotation();
    bool CanBePushedByWind(bool affectPlayers, bool affetEnemies, bool affectWindPushable);

    /// Whether it is gone, switched off or hidden.
    bool IsNull();
    bool IsPushed();
}
