/*
 * Supplies the steps of a flight, which a derived class calls from its own `OnFrame`.
 * `StartFlight` comes first, then `UpdateMove` in each frame until `IsAt` holds. The derived class
 * then sets `fadeOut` and calls `UpdateFadeOut`, which returns the object to its pool. Since
 * objects are used again, `OnInstantiate` has to clear the state of the last flight.
 */
using Tavik.Visual;

/// An effect that sets off upward, turns ever more sharply towards its goal, and ends there in another effect.
public abstract class HomingEffect : Behaviour, PrefabPool.IPooled
{
    // Overridden in content/effects/PickupEffects.cs and content/heroes/souls/HeroSpawnLights.cs.
    public float speed = 5, rotationSpeed = 5;
    public float minDistToImpact = 1;
    public float normalTime = 2.5f;                             // seconds that the two curves span
    public Curve rotationSpeedDependingOnTime, speedDependingOnTime;
    public Color neutralColor = Color.White;
    public SceneObject toChangeColor;
    public ParticleSystem[] toEnableDisable = [];               // these emit particles while the effect flies
    [FxName] public string fxOnImpact = "";
    public float timeAfterImpactToDestroy;                      // seconds

    protected bool init, fadeOut;
    protected Color desiredColor;
    /// <summary>
    /// Tells `StartFlight` that a colour was already chosen, so that `neutralColor` doesn't replace
    /// it.
    /// </summary>
    bool changedColor;
    float timeSinceFadeOut, timeSinceMove;
    Vector2 currentDirection = Vector2.UnitY;

    public virtual void OnInstantiate()
    {
        // An override must call this, or a reused effect would begin in the fade-out of its last
        // flight.
        init = fadeOut = changedColor = false;
        (timeSinceFadeOut, timeSinceMove, currentDirection) = (0, 0, Vector2.UnitY);
    }

    public virtual void OnRelease() { }

    public virtual void ChangeColor(Color color)
    {
        (desiredColor, changedColor) = (color, true);
        if (toChangeColor != null) IColorHelper.ApplyColorToGameObject(color, toChangeColor, true, true, false);
    }

    protected void StartFlight()
    {
        init = true;
        SetEmitting(true);
        if (!changedColor) ChangeColor(neutralColor);
    }

    protected void SetEmitting(bool emits)
    {
        foreach (var emitter in toEnableDisable)
            if (emitter != null) emitter.emits = emits;
    }

    protected bool IsAt(Vector3 goal) => Vector2.Distance(goal.Flat(), Transform.Position.Flat()) < minDistToImpact;

    protected void UpdateMove(Vector3 goal)
    {
        var way = (goal - Transform.Position).Flat();
        float share = timeSinceMove / normalTime;
        // The blend isn't brought back to length 1, so sharp turns slow the effect: halfway
        // between up and right, the direction is only about 0.71 long.
        currentDirection = Blend(currentDirection, Unit(way), Clock.Delta * rotationSpeed * rotationSpeedDependingOnTime.At(share));
        var step = currentDirection * speedDependingOnTime.At(share) * speed * Clock.Delta;
        // Never goes farther than the distance left: a step of 0.3 with 0.2 to go becomes 0.2, in
        // the same direction.
        if (step.Length() > way.Length()) step = Unit(step) * way.Length();
        Transform.Position = (Transform.Position.Flat() + step).WithZ(0);
        timeSinceMove += Clock.Delta;
    }

    protected void UpdateFadeOut()
    {
        timeSinceFadeOut += Clock.Delta;
        // The wait leaves particles already emitted some time to vanish before the object is
        // released.
        if (timeSinceFadeOut > timeAfterImpactToDestroy) PrefabPool.Release(Object);
    }
}
