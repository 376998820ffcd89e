/// Anything that a wind can blow about.
public interface IWindPushable
{
    /// Pushes it. A mass-independent force is meant for a mass of 1.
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
