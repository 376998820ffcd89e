/// The ways into and out of each form, named after their transition components.
public enum Transformation_Type { Eagle_IN = 0, Eagle_OUT = 1, Tiger_IN = 2, Tiger_OUT = 3, BigPig_IN = 4, BigPig_OUT = 5, InflatePig_IN = 6, InflatePig_OUT = 7 }
