namespace Desktop.Interface;

/// <summary>Title for names, numbers and buttons; Body for sentences.</summary>
public enum Voice { Title, Body }
