namespace Ovra;

/// <param name="name">Of the sounds that are meant; none for all.</param>
/// <param name="count">How many there are, to which the listener adds its own.</param>
public delegate void CounterCallback(string? name, ref int count);
