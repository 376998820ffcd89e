/// How animations move their character: by pushing its body, or by carrying it along.
public enum TavikBoxMovementType { Forces = 0, Translation = 1 }
