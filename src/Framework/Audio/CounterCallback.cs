namespace Ovra;

/// <param name="name">The name of the sounds to count; null: all.</param>
/// <param name="count">The number so far, to which the listener adds its own.</param>
public delegate void CounterCallback(string? name, ref int count);
