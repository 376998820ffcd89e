namespace Tavik.Visual;

/// Marks components that keep working while their object is off screen.
public interface IExcludes_UpdateOnVisibleComponents { }
