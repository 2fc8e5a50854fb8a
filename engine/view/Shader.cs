namespace Engine;

/// <summary>
/// The program that colours a surface. It is given <c>mvp</c>, <c>matModel</c>, <c>matNormal</c>, <c>eye</c>,
/// <c>texture0</c>, <c>tint</c>, <c>surface</c> (roughness, metal, lacquer, glow), <c>reflectance</c>, every value and
/// texture of the material, and every value of the room's light, all by name.
/// </summary>
/// <remarks>One small program for each kind of material: a software renderer runs every branch for every pixel.</remarks>
public sealed record Shader(string Name, string VertexSource, string FragmentSource);
