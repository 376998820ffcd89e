namespace Brondelix.Engine;

public enum ParticleShape
{
    Cone,           // upward from a line as wide as the radius to both sides
    Circle,         // from anywhere in the circle, away from its middle
    Box,            // upward from anywhere in the box
}

/// Throws out small pictures that live for a while: dust, sparks, leaves, fireflies.
public sealed partial class ParticleSystem : Renderer
{
    // The effect as a whole.
    public float duration = 5;                  // seconds of emission, or of a round of it
    public bool loops = true;
    public bool startsBySelf = true;            // plays as soon as it is switched on
    public bool startsFull;                     // begins as if a round had passed
    public Amount startDelay = 0;               // seconds
    public float speed = 1;                     // of the effect's time
    public bool inRealTime;                     // goes on while the game's time stands still
    public bool inWorld;                        // particles stay behind when the object moves
    public int limit = 1000;                    // particles at once

    // What comes out.
    public bool emits = true;                   // off: those that are out live on
    public Amount rate = 10;                    // particles a second
    public Amount ratePerUnit = 0;              // particles for each unit that the object moves
    public Burst[] bursts = [];
    public ParticleShape shape = ParticleShape.Cone;
    public Vector3 shapeSize = Vector3.One;     // of the box
    public float radius;                        // of cone and circle
    public float angle = 25;                    // degrees by which the cone opens to each side

    // How each particle begins.
    public Amount lifetime = 5;                 // seconds
    public Amount startSpeed = 5;               // units a second
    public Amount startSize = 1;                // units
    public Amount startAngle = 0;               // degrees
    public Color startColor = Color.White;
    public Color? otherColor;                   // each begins anywhere between the two

    // How it lives.
    public Vector3 gravity;                     // units a second, each second
    public float drag;                          // share of its speed that it loses a second
    public Amount spin = 0;                     // degrees a second
    public Vector3 wander;                      // units a second of aimless drifting
    public float wanderEvery = 2;               // seconds after which it has turned back
    public Curve? sizeOver;                     // multiplies the size over its life
    public Gradient? colorOver;                 // multiplies the colour over its life

    // How it looks. Without sprites it is a soft dot.
    public Sprite[] sprites = [];               // of one atlas; each particle shows one of them
    public bool playsSprites;                   // all in turn over its life instead
    public float stretch;                       // seconds of its flight that it is drawn long
}
