/// The hints and dialogs that were told since the level was entered: it loads again after a game over, and they don't come again.
public static class ToldInThisVisit
{
    public readonly record struct Telling(string Scene, string Words, Vector3 Place)
    {
        public Telling(Component teller, string words) : this(teller.Object.Scene.Name, words, teller.Transform.Position) { }
    }

    static readonly HashSet<Telling> told = new();
    static readonly Dictionary<Telling, int> counts = new();

    public static bool Has(Telling telling) => told.Contains(telling);

    /// False if it was told before.
    public static bool Add(Telling telling) => told.Add(telling);

    /// What is counted until it is time to tell something.
    public static ref int CountFor(Telling telling) => ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(counts, telling, out _);

    public static void Forget()
    {
        told.Clear();
        counts.Clear();
    }
}
