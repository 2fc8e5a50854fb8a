/*
 * Colours a surface with the chosen part of a texture times a tint, using one shared shader.
 */
namespace Engine;

/// <summary>Shows a texture without lighting, for texts on objects and for particles.</summary>
static class PictureShader
{
    /// <summary>
    /// In `part`, xy is the offset and zw the size: (0.5, 0, 0.5, 1) maps 0 to 1 across onto 0.5 to
    /// 1.
    /// </summary>
    public static readonly Shader Instance = new("Picture", """
        #version 330
        in vec3 vertexPosition;
        in vec2 vertexTexCoord;
        uniform mat4 mvp;
        uniform vec4 part;
        out vec2 coordinate;
        void main() {
            coordinate = part.xy + vertexTexCoord * part.zw;
            gl_Position = mvp * vec4(vertexPosition, 1.0);
        }
        """, """
        #version 330
        in vec2 coordinate;
        out vec4 result;
        uniform sampler2D texture0;
        uniform vec4 tint;
        void main() { result = texture(texture0, coordinate) * tint; }
        """);
}
