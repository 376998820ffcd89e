namespace Brondelix.Engine;

/// Ties the body of its object to another one, or to a point of the world.
public abstract class Joint : Behaviour
{
    [Stored] RigidBody? connectedBody;
    [Stored] Vector2 ownAnchor, otherAnchor;
    [Stored] bool meets;

    /// None ties it to the world.
    public RigidBody? ConnectedBody { get => connectedBody; set => connectedBody = value; }

    /// In the space of the own body.
    public Vector2 anchor { get => ownAnchor; set => ownAnchor = value; }

    /// In the space of the connected body, or in the world.
    public Vector2 connectedAnchor { get => otherAnchor; set => otherAnchor = value; }

    /// Whether the two bodies still collide.
    public bool CollideConnected { get => meets; set => meets = value; }
}
