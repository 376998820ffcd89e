/// The component that receives the events of an animator's state.
public enum AnimationEventHandlerType { AnimationEventsHandler = 0, AnimationEventsCatcher = 1, LightController = 2 }
