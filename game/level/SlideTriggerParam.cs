// later: its contents.
public class SlideTriggerParam;
