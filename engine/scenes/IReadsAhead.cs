namespace Brondelix.Engine;

/// Asks for something by name as it wakes or starts. A load has it read before the scene enters, or that one frame would take as long as all of it.
public interface IReadsAhead
{
    IEnumerator<Wait> ReadAhead();
}
