/// The hints and dialogs shown since players entered the level. After a game over, the level loads again, but these aren't repeated.
public static class ShownMessages
{
    public readonly record struct Message(string Scene, string Words, Vector3 Place)
    {
        public Message(Component teller, string words) : this(teller.Object.Scene.Name, words, teller.Transform.Position) { }
    }

    static readonly HashSet<Message> shownMessages = new();
    static readonly Dictionary<Message, int> counts = new();

    public static bool Has(Message telling) => shownMessages.Contains(telling);

    /// Remembers that the message was shown. Returns false if it had been shown before.
    public static bool Add(Message telling) => shownMessages.Add(telling);

    /// Returns the counter of this hint or dialog. `HintOnBlockedHits` counts blocked hits with it, and shows its hint after several.
    public static ref int CountFor(Message telling) => ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(counts, telling, out _);

    public static void ForgetAll()
    {
        shownMessages.Clear();
        counts.Clear();
    }
}
