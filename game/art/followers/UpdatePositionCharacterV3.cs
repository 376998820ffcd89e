namespace Tavik.Visual;

/// Marks an object that other code moves.
public class UpdatePositionCharacterV3 : Behaviour;
