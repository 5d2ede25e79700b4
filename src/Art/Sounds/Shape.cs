namespace Art.Sounds;

public enum Shape { Sine, Triangle, Saw, Square, Noise, String }
