/// Marks an object that an `AnimateCollapseManager` shakes.
public class AnimateCollapse : Behaviour;
