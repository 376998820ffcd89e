/// Holds the instances for all singleton base classes, because tests couldn't reset static fields of generic types.
static class Singletons
{
    public static readonly EngineObject[] Instances = new EngineObject[512];
    [KeepOnReset] static int slotCount;

    public static int NewSlot() => slotCount++;
}
