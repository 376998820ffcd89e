namespace Tavik.Visual;

/// Marks an object whose place others set.
public class UpdatePositionCharacterV3 : Behaviour;
