global using Engine.Drawing;
global using Engine.Hosts;
global using Engine.Input;
global using Engine.Interface;
global using Engine.Nodes;
global using Engine.Physics;
global using Engine.Routines;
global using Engine.Tweens;
