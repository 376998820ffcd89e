/// The hints and dialogs shown since players entered the level. After a game over, the level loads again, but these aren't repeated.
public static class ToldInThisVisit
{
    public readonly record struct Telling(string Scene, string Words, Vector3 Place)
    {
        public Telling(Component teller, string words) : this(teller.Object.Scene.Name, words, teller.Transform.Position) { }
    }

    static readonly HashSet<Telling> told = new();
    static readonly Dictionary<Telling, int> counts = new();

    public static bool Has(Telling telling) => told.Contains(telling);

    /// Returns false if it was already shown.
    public static bool Add(Telling telling) => told.Add(telling);

    /// Counts towards the moment when a hint or dialog is due.
    public static ref int CountFor(Telling telling) => ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(counts, telling, out _);

    public static void Forget()
    {
        told.Clear();
        counts.Clear();
    }
}
