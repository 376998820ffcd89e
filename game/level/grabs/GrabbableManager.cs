/// Knows all that can be picked up.
// later: the registry.
public static class GrabbableManager
{
    public static bool isGrabAvailable() => false;
}
