using System.Runtime.CompilerServices;

namespace Tavik.StateMachine;

/// Says for each tag of a machine whether a state that carries it is active.
/// To be quick, it finds a tag by the identity of its text and rarely compares letters.
public sealed class TagTable
{
    const byte Known = 1, Active = 2;

    byte[] marks = new byte[64];

    /// In the order in which they were added.
    public List<string> Keys { get; } = new();

    /// An unknown tag is added as not active.
    public bool this[string tag]
    {
        get
        {
            int number = NumberOf(tag);
            if (number < marks.Length && marks[number] != 0) return marks[number] == (Known | Active);
            Add(tag, number);
            return false;
        }
        set
        {
            int number = NumberOf(tag);
            if (number >= marks.Length || marks[number] == 0) Add(tag, number);
            marks[number] = value ? (byte)(Known | Active) : Known;
        }
    }

    void Add(string tag, int number)
    {
        if (number >= marks.Length) System.Array.Resize(ref marks, int.Max(number + 1, marks.Length * 2));
        marks[number] = Known;
        Keys.Add(tag);
    }

    readonly record struct NumberedTag(string Text, int Number);

    [KeepOnReset] static readonly Dictionary<string, int> numbers = new();
    [KeepOnReset] static readonly NumberedTag[] lastSeen = new NumberedTag[1024]; // by identity: equal texts may be in here more than once

    static int NumberOf(string tag)
    {
        ref var seen = ref lastSeen[RuntimeHelpers.GetHashCode(tag) & lastSeen.Length - 1];
        if (ReferenceEquals(seen.Text, tag)) return seen.Number;
        if (!numbers.TryGetValue(tag, out int number)) numbers.Add(tag, number = numbers.Count);
        seen = new(tag, number);
        return number;
    }
}
