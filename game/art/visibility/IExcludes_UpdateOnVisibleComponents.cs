namespace Tavik.Visual;

/// Marks what goes on working while its object is out of view.
public interface IExcludes_UpdateOnVisibleComponents { }
