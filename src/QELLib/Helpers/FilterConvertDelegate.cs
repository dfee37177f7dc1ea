namespace QELLib.Helpers;

/// <summary>Says whether an item counts, and what becomes of it.</summary>
public delegate bool FilterConvertDelegate<in T, TOut>(T item, out TOut newItem);
