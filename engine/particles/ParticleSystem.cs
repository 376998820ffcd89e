namespace Brondelix.Engine;

public enum ParticleShape
{
    Cone,           // upward, from a line that is twice the radius long
    Circle,         // from anywhere in the circle, away from its middle
    Box,            // upward from anywhere in the box
}

/// Throws out particles, small images that vanish after a while: dust, sparks, leaves, fireflies.
public sealed partial class ParticleSystem : Renderer
{
    // The effect as a whole.
    public float duration = 5;                  // seconds in which particles come out; if the effect loops, seconds of each round
    public bool loops = true;
    public bool autoplay = true;                // plays as soon as it is switched on
    public bool prewarmed;                      // begins as if a round had already passed
    public ValueRange startDelay = 0;           // seconds
    public float speed = 1;                     // of the effect's time; 1 is normal
    public bool inRealTime;                     // carries on while game time stands still
    public bool inWorldSpace;                   // particles stay behind when the object moves
    public int limit = 1000;                    // particles at once

    // How many particles come out, and where.
    public bool emits = true;                   // off: nothing new comes out, but existing particles live on
    public ValueRange rate = 10;                // particles a second
    public ValueRange ratePerUnit = 0;          // particles for each unit that the object moves
    public Burst[] bursts = [];
    public ParticleShape shape = ParticleShape.Cone;
    public Vector3 shapeSize = Vector3.One;     // of the box
    public float radius;                        // of cone and circle
    public float angle = 25;                    // degrees by which the cone opens to each side

    // How each particle begins.
    public ValueRange lifetime = 5;             // seconds
    public ValueRange startSpeed = 5;           // units a second
    public ValueRange startSize = 1;            // units
    public ValueRange startAngle = 0;           // degrees
    public Color startColor = Color.White;
    public Color? otherColor;                   // if set, each particle begins with a colour between the two

    // How each particle lives.
    public Vector3 gravity;                     // units a second, each second
    public float drag;                          // at 1, a particle loses about two thirds of its speed in a second; higher values slow it down sooner
    public ValueRange angularVelocity = 0;      // degrees a second
    public Vector3 wander;                      // units a second of aimless drifting
    public float wanderPeriod = 2;              // seconds in which the drift swings there and back
    public Curve? sizeOverLife;                 // multiplies the size over its life
    public Gradient? colorOverLife;             // multiplies the colour over its life

    // How each particle looks. Without sprites, it is a soft dot.
    public Sprite[] sprites = [];               // all from one atlas; each particle shows one of them
    public bool playsSprites;                   // each particle shows all of them in turn over its life
    public float stretch;                       // seconds; each particle is drawn longer by the distance that it flies in this time
}
