/// Compares messages by number, without boxing them.
public readonly struct CustomMessageComparer : IEqualityComparer<CustomMessage>
{
    public bool Equals(CustomMessage a, CustomMessage b) => (int)a == (int)b;
    public int GetHashCode(CustomMessage message) => (int)message;
}
