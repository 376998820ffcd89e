/// Feels the walls on one side of a character.
public class WallCheck : Behaviour
{
    public SceneObject controllerGameObject;        // the character
    public bool isFront = true;                     // else it feels behind the character's back
    public LayerMask layerGround;                   // what can be a wall; the ground when left empty
    public float lastAngle;                         // degrees of the last wall; 0 when there was none
    public float overrideMaxSlopeAngle = -1;        // instead of the controller's when above 0
    public bool fromTransformUp;                    // measures along its own axes, for those that walk on walls

    public RegisterControllers lastWallRegister { get; set; }
    public Vector2 hitPosition { get; set; }
    public Collider lastHit { get; set; }
    public List<Collider> walls = new();
    public BoxCollider boxCol;
    public Custom2DController controller;

    public void ForceCheck() => throw new NotImplementedException();
    public void Refresh() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void UnsetWall() => throw new NotImplementedException();
    public bool Contains(Collider coll) => throw new NotImplementedException();
    public bool ContainsTag(string tag) => throw new NotImplementedException();
    public Vector2 GetBoxSize() => throw new NotImplementedException();
    public Vector2 GetDirection() => throw new NotImplementedException();
    public bool WallDataCheck(Collider coll) => throw new NotImplementedException();
    public bool OneWayCheck(Collider coll) => throw new NotImplementedException();
    public void RemovePlatformRegister() => throw new NotImplementedException();
}
