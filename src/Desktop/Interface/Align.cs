namespace Desktop.Interface;

public enum Align { Left, Centre, Right }
