// later: the light enemy. Nothing moves it yet.
public class CustomLightController : CustomBehavior
{
    public override void Death(SceneObject killer) { }
    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    { }
    public override void FlipCharacter(bool force) { }
    public override void AddForceToRigidBody(Vector2 force, bool fromExternal) { }
    public override bool CanBounce() => true;
    public override bool GetIsGrounded() => true;
    public override void SetPushed(bool isPushed, Transform origin, bool disable) { }
    public override bool IsPushed() => false;
    public override float GetSpriteDirection() => Sign(Transform.LocalScale.X);
    public override bool GetIsPlayer() => false;
    public override bool GetIsControllable() => false;
    public override bool GetIsControlled() => false;
    public override void OnScaleChange(Vector3 change) { }
}
