/// Checks for level elements that need another component on the same object.
static class NeededComponentChecks
{
    public static IEnumerable<Mistake> Needs<T>(this Component owner) where T : Component
    {
        if (owner.Get<T>() == null) yield return new(nameof(owner.Object), $"has no {typeof(T).Name}: add one beside it");
    }

    public static bool HasTrigger(this Component owner) => Array.Exists(owner.Object.GetAll<Collider>(), static each => each.IsTrigger);
}
